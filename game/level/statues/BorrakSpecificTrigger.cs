/// At this statue, Borrak drinks fizz and rises like a balloon, until he bursts or gets too high. Now and then, a hiccup lets him sink a little.
public class BorrakSpecificTrigger : FormSpecificTrigger
{
    public float timeBetweenDeflate = 5;                // seconds from one hiccup to the next; 0: none
    public float verticalSpeed = 10, boostSpeed = 20;   // force for a mass of 1 that makes him rise; speed in units a second that each kick adds
    public float horizontalSpeed = 20;                  // force for a mass of 1; 1.5 times this value is also his top speed
    public float linearDrag = 1;

    float timeSinceLastDeflate;

    public BorrakSpecificTrigger() => newtransformInAnim = "TransformInSpecial";

    protected override int FormIndex => 1;

    public override void OnStart()
    {
        base.OnStart();
        triggerType = TriggerType.Borrak;
    }

    protected override void PrepareForm(PlayerControllerCustom form)
    {
        timeSinceLastDeflate = 0;
        MobileSpecialInputHandler.EnableJumpButtonBlink(true);
        (form.runSpeed, form.maxRunSpeedX) = (horizontalSpeed, 1.5f * horizontalSpeed);
        if (form.stateMachine is not PlayerStateMachine_InflatablePig { run: var flight }) return;
        (flight.YSpeed, flight.MoveFasterVerticalPushForce, flight.linearDrag) = (verticalSpeed, boostSpeed, linearDrag);
    }

    protected override bool TryFinishForm(PlayerControllerCustom form)
    {
        if (timeBetweenDeflate <= 0 || (timeSinceLastDeflate += Clock.Delta) <= timeBetweenDeflate) return false;
        timeSinceLastDeflate = 0;
        form.SendMessageToStateMachine(PlayerStateMachineMessage.Deflate, null);
        return false;
    }

    public override void OnReset()
    {
        base.OnReset();
        MobileSpecialInputHandler.EnableJumpButtonBlink(false);
    }
}
