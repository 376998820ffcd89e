/*
 * Copies each listed setting of the target's `Custom2DController` into the variable at the same
 * index of `propertyValues`, once or, with `everyFrame`, again in each frame.
 */
namespace ScriptActions;

/// Reads settings of a character into variables.
public class GetControllerProperties : ControllerProperties
{
    public ScriptVariable[] propertyValues = [];                // one for each property

    public override IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var each in base.SetupMistakes()) yield return each;
        if (propertyValues.Length != properties.Length) yield return new(nameof(propertyValues), $"holds {propertyValues.Length} variables for {properties.Length} properties: give one for each");
    }

    protected override void ProcessProperties(Custom2DController target)
    {
        // The type must match exactly: an int setting listed as a float is reported, and its
        // variable keeps its old value.
        for (int i = 0; i < properties.Length; i++)
            if (Members.TryGet(target, properties[i].name, out var value) && value?.GetType() == properties[i].ValueType) propertyValues[i].SetValue(value);
            else Complain(target, properties[i]);
    }
}
