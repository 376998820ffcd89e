/// Marks members that would be worth reporting to analytics.
[AttributeUsage(AttributeTargets.All)]
public class ExposedToAnalyticsAttribute : Attribute;
