namespace RaskoToTavikLib;

/// Marks a text that holds the tag of a state.
[AttributeUsage(AttributeTargets.Field)]
public class StateName : Attribute;
