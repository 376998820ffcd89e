using System.Reflection;

public class StoredMembersTests : GameTest
{
    // State of the running game: neither copied nor stored.
    static readonly HashSet<string> runtime = new() { "Bounds", "Velocity", "AngularVelocity", "RunningTime" };

    static readonly object[] samples =
    [
        true, false, 3, 0.25f, 0.5, "text", new Vector2(2, 3), new Vector3(2, 3, 4), new Vector4(1, 2, 3, 4), new Color(0.5f, 0.25f, 1), new LayerMask(6),
        new Rect(1, 2, 3, 4), new Bounds(Vector3.One, Vector3.One),
    ];

    /// What a designer sets on a template must reach its copies. A value is lost if the field behind its property lacks `[Stored]`.
    [Fact]
    public void EveryPropertyOfAnEngineComponentReachesTheCopy()
    {
        var lost = new List<string>();
        foreach (var type in typeof(Component).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && type.IsPublic))
            foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
            {
                if (!property.CanRead || property.GetSetMethod() is null || property.DeclaringType == typeof(Component) || runtime.Contains(property.Name)) continue;
                var template = SceneObject.Template("x");
                var component = type == typeof(Transform) ? template.Transform : template.Add(type);
                try
                {
                    var before = property.GetValue(component);
                    var value = property.PropertyType.IsEnum ? Enum.GetValues(property.PropertyType).Cast<object>().Last()
                        : property.PropertyType.IsSubclassOf(typeof(Asset)) && !property.PropertyType.IsAbstract ? Activator.CreateInstance(property.PropertyType, true)
                        : samples.FirstOrDefault(sample => sample.GetType() == property.PropertyType && !sample.Equals(before));
                    if (value is null) continue;
                    property.SetValue(component, value);
                    var now = property.GetValue(component);
                    if (Equals(now, before)) continue;
                    var copy = EngineObject.Copy(component);
                    var copied = (type.GetProperty("Shared" + property.Name) ?? property).GetValue(copy);
                    if (!Equals(copied, now)) lost.Add($"{type.Name}.{property.Name}: {copied} in place of {now}");
                }
                catch (Exception error) { lost.Add($"{type.Name}.{property.Name}: {error.InnerException?.Message ?? error.Message}"); }
            }
        Errors.Clear();
        if (lost.Count > 0) Assert.Fail(string.Join('\n', lost));
    }
}
