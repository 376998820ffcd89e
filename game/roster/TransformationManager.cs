// later: the change between a hero and its forms.
public class TransformationManager : Behaviour
{
    public bool IsInTransitionTransform_In { get; set; }
    public bool IsInTransitionTransform_Out { get; set; }
}
