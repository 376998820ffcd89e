/// Marks a number whose bits stand for the shapes that `CameraRatioHandler` lists.
[AttributeUsage(AttributeTargets.Field)]
public class PossibleRatioMask : Attribute;
