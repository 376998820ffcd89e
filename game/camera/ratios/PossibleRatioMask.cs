/// Marks a number in which each bit stands for one of the screen shapes in `CameraRatioHandler`.
[AttributeUsage(AttributeTargets.Field)]
public class PossibleRatioMask : Attribute;
