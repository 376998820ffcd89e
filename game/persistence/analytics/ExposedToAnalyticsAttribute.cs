/// Marks what would be worth a report.
[AttributeUsage(AttributeTargets.All)]
public class ExposedToAnalyticsAttribute : Attribute;
