/// Describes a change of a curve. Two instances are equal if they describe the same change.
public class QuorCurveChangedArgs(QuorCurveChangedArgs.ChangeTypeEnum changeType, QuorCurve curve, QuorCurvePoint point = null) : EventArgs
{
    public enum ChangeTypeEnum { Multiple = 0, CurveTransform = 1, Points = 2, Point = 3, PointControl = 4, PointControlType = 5 }

    /// Names a change that is about to happen.
    public class BeforeChange(string operation) : EventArgs
    {
        public string Operation { get; } = operation;
    }

    public readonly ChangeTypeEnum changeType = changeType;
    public readonly QuorCurve curve = curve;
    public readonly QuorCurvePoint point = point;
    public QuorCurveChangedArgs[] multipleChanges = [];

    public override bool Equals(object other) => other is QuorCurveChangedArgs same && same.changeType == changeType && same.curve == curve && same.point == point;
    public override int GetHashCode() => HashCode.Combine(changeType, curve, point);
}
