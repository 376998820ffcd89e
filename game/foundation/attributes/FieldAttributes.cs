namespace Tavik.Helpers;

// These attributes say what kind of name a text field holds. Editing tools can then offer a choice, and the content builder refuses names that don't exist.

[AttributeUsage(AttributeTargets.Field)] public class AssetBundleAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)] public class AudioEventAttribute : Attribute;      // on a property, for names that are put together while the game runs
[AttributeUsage(AttributeTargets.Field)] public class BitMaskAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class CharacterFxNameAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class CollectibleNameAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class CreatureNameAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class DialogNameAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class FxNameAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class HintNameAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class I2TermAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class ReferenceTooltipAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class SceneNameAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class SoundGroupAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class TagNameAttribute : Attribute;
[AttributeUsage(AttributeTargets.Field)] public class VideoNameAttribute : Attribute;

/// The field holds a value of this enumeration.
[AttributeUsage(AttributeTargets.Field)]
public class EnumAttr(Type enumType) : Attribute
{
    public readonly Type enumType = enumType;
}

[AttributeUsage(AttributeTargets.Field)]
public class CustomToolTip(bool textIsVariable, string text, float spaceAfter) : Attribute
{
    public readonly string text = text;
    public readonly float spaceAfter = spaceAfter;
    public readonly bool textIsVariable = textIsVariable;           // the text names a field whose value is shown

    public CustomToolTip(string text, float spaceAfter = 0) : this(false, text, spaceAfter) { }
}

/// Tells editing tools to set the value named `valueToChange` to `newValue`.
[AttributeUsage(AttributeTargets.Field)]
public class SetValue(string valueToChange, string newValue, bool shouldSearchPropertyInSerlizalizedObject) : Attribute
{
    public readonly string valueToChange = valueToChange, newValue = newValue;
    public readonly bool shouldSearchPropertyInSerlizalizedObject = shouldSearchPropertyInSerlizalizedObject;

    public SetValue(string newValue, bool shouldSearchPropertyInSerlizalizedObject) : this("", newValue, shouldSearchPropertyInSerlizalizedObject) { }
}
