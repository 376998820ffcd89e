namespace Tavik.Helpers;

/// Editing tools only offer this field while a condition is met.
[AttributeUsage(AttributeTargets.Field)]
public abstract class ConditionAttribute : Attribute
{
    public enum ConditionType { none = 0, boolCondition = 1, enumCondition = 2, typeCondition = 3 }

    public ConditionType conditionType;
    public string conditionField;
    public Type neededType;                 // with `boolCondition`, the type that has the tested field; with `enumCondition`, the type of the enumeration
    public object[] neededEnumValues;
    public Type[] acceptedTypes;
    public bool reverse;

    protected ConditionAttribute() => TavikDebug.DebugLogWarning("Need parameters to use HideOnCondition attribute");

    protected ConditionAttribute(string conditionField, bool reverse) : this(conditionField, null, reverse) { }

    protected ConditionAttribute(string conditionField, Type containerType, bool reverse) =>
        (conditionType, this.conditionField, neededType, this.reverse) = (ConditionType.boolCondition, conditionField, containerType, reverse);

    protected ConditionAttribute(string conditionField, Type enumType, object neededEnumValue, bool reverse)
        : this(conditionField, [neededEnumValue], enumType, reverse) { }

    protected ConditionAttribute(string conditionField, object[] neededEnumValues, Type enumType, bool reverse)
    {
        (conditionType, this.conditionField, neededType) = (ConditionType.enumCondition, conditionField, enumType);
        (this.neededEnumValues, this.reverse) = (neededEnumValues, reverse);
    }

    protected ConditionAttribute(Type[] typeTab, bool reverse) =>
        (conditionType, acceptedTypes, this.reverse) = (ConditionType.typeCondition, typeTab, reverse);

    protected ConditionAttribute(Type typeTab, bool reverse) : this([typeTab], reverse) { }
}

public class ShowOnCondition : ConditionAttribute
{
    public ShowOnCondition(string conditionField, bool reverse = false) : base(conditionField, reverse) { }
    public ShowOnCondition(string conditionField, Type containerType, bool reverse) : base(conditionField, containerType, reverse) { }
    public ShowOnCondition(string conditionField, Type enumType, object neededEnumValue, bool reverse) : base(conditionField, enumType, neededEnumValue, reverse) { }
    public ShowOnCondition(string conditionField, object[] neededEnumValues, Type enumType, bool reverse) : base(conditionField, neededEnumValues, enumType, reverse) { }
    public ShowOnCondition(Type[] typeTab, bool reverse) : base(typeTab, reverse) { }
    public ShowOnCondition(Type typeTab, bool reverse) : base(typeTab, reverse) { }
}

public class DisableOnCondition : ConditionAttribute
{
    public DisableOnCondition(string conditionField, bool reverse = false) : base(conditionField, reverse) { }
    public DisableOnCondition(string conditionField, Type containerType, bool reverse) : base(conditionField, containerType, reverse) { }
    public DisableOnCondition(string conditionField, Type enumType, object neededEnumValue, bool reverse) : base(conditionField, enumType, neededEnumValue, reverse) { }
    public DisableOnCondition(string conditionField, object[] neededEnumValues, Type enumType, bool reverse) : base(conditionField, neededEnumValues, enumType, reverse) { }
    public DisableOnCondition(Type[] typeTab, bool reverse) : base(typeTab, reverse) { }
    public DisableOnCondition(Type typeTab, bool reverse) : base(typeTab, reverse) { }
}
