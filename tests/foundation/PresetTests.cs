/// <summary>
/// Checks how member values are stored, applied to a component and taken back, and how private
/// members are reached by name. `TavikVar` holds one value together with its type name, and
/// `Modifiers` pairs such values with member names. `Members.TrySet` applies a value and hands out
/// the old one, which makes undoing possible. `Tuned` and `MoreTuned` supply public, private and
/// inherited members for this.
/// </summary>
public class PresetTests : GameTest
{
    class Tuned : Behaviour
    {
        public LayerMask mask = LayerMask.Of(3);
        public float speed = 2;
        public PlayerSubType kind = PlayerSubType.Normal;
        int secret = 5;
        int Hidden { get; set; } = 6;
        public int Secret => secret + Hidden;
    }

    class MoreTuned : Tuned { public int own = 1; }

    public static readonly TheoryData<object> Values =
        new() { 5, 1.5f, true, new Vector2(1, 2), new Vector3(1, 2, 3), PlayerSubType.Child, Color.Red, new Curve(), "text" };

    [Theory, MemberData(nameof(Values))]
    public void One_value_of_any_kind(object value)
    {
        var holder = new TavikVar();
        Assert.True(holder.IsNone);
        holder.SetValue(value);
        Assert.Equal(value.GetType().AssemblyQualifiedName, holder.typeName);
        // The initializer runs after the copy constructor and clears the resolved type, so
        // `GetValue` has to find it again through `typeName`.
        var stored = new TavikVar(holder) { realType = null };
        Assert.Equal(value, stored.GetValue());
        // A plain object is no supported kind, so storing it empties the variable instead of
        // keeping the old value. The last assertion shows that `holder` shares nothing with its
        // copy.
        stored.SetValue(new object());
        Assert.True(stored.IsNone && stored.GetValue() is null);
        Assert.Equal(value, holder.GetValue());
    }

    [Fact]
    public void A_presets_changes_can_be_undone()
    {
        var tuned = new SceneObject().Add<Tuned>();
        var preset = new Modifiers(typeof(Tuned)) { propertyNames = ["mask", "speed", "kind"], propertyVarValues = [new(), new(), new()] };
        preset.propertyVarValues[0].SetValue(LayerMask.Of(5));
        preset.propertyVarValues[1].SetValue(9f);
        preset.propertyVarValues[2].SetValue(PlayerSubType.Both);
        // The copy supplies the names and slots; the loop then overwrites its values with the old
        // ones, while `preset` keeps the new ones.
        var before = new Modifiers(preset);
        for (int i = 0; i < 3; i++)
        {
            Assert.True(Members.TrySet(tuned, preset.propertyNames[i], preset.propertyVarValues[i].GetValue(), out var old));
            before.propertyVarValues[i].SetValue(old);
        }
        Assert.Equal((LayerMask.Of(5), 9f, PlayerSubType.Both), (tuned.mask, tuned.speed, tuned.kind));
        for (int i = 0; i < 3; i++) Members.TrySet(tuned, before.propertyNames[i], before.propertyVarValues[i].GetValue());
        Assert.Equal((LayerMask.Of(3), 2f, PlayerSubType.Normal), (tuned.mask, tuned.speed, tuned.kind));
    }

    [Fact]
    public void Private_members_can_be_reached()
    {
        var tuned = new SceneObject().Add<MoreTuned>();
        TavikReflection.SetPrivateFieldValue(tuned, "secret", 7);
        // `secret` is private in the base class, and reflection on `MoreTuned` doesn't list it, so
        // the field lookup has to climb to `Tuned`. The property lookup below doesn't climb and
        // throws.
        Assert.Equal(7, TavikReflection.GetPrivateFieldValue<int>(tuned, "secret"));
        var error = Assert.Throws<ArgumentOutOfRangeException>(() => TavikReflection.GetPrivatePropertyValue<int>(tuned, "Hidden"));
        Assert.StartsWith("Property Hidden was not found in Type PresetTests+MoreTuned", error.Message);

        tuned.own = 8;
        var copy = new SceneObject().AddComponentCopy(tuned);
        // `Secret` is 5 + 6 = 11 from the copy's own defaults, not 7 + 6 = 13 as in the source.
        Assert.Equal((8, 11), (copy.own, copy.Secret));                 // inherited fields aren't copied
        // The source is a `MoreTuned` and the target a `Tuned`; unequal types give null.
        Assert.Null(new SceneObject().Add<Tuned>().GetCopyOf<Tuned>(tuned));
    }
}
