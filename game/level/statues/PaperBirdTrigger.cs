/// At this statue, Yestin folds into a paper bird that must flap. When she lands, she is herself again.
public class PaperBirdTrigger : FormSpecificTrigger
{
    const float TakeOffTime = 1;                        // seconds at the start during which touching the ground doesn't count as landing

    protected override int FormIndex => 0;

    public override void OnStart()
    {
        base.OnStart();
        triggerType = TriggerType.Yestin;
    }

    protected override bool TryFinishForm(PlayerControllerCustom form) => timeTransformed > TakeOffTime && form.IsGrounded;
}
