// later: the change between a hero and its forms.
public class TransformationManager : Behaviour
{
    public Custom2DController[] Controllers { get; set; } = [];         // the hero comes first
    public bool IsTransformed { get; set; }
    public bool IsInTransitionTransform_In { get; set; }
    public bool IsInTransitionTransform_Out { get; set; }

    public void EffectiveStartTransitionIN() { }
    public void EffectiveStartTransitionOUT(object fastRun, bool force) { }
    public void EffectiveEndTransitionOUT() => IsTransformed = IsInTransitionTransform_Out = false;
}
