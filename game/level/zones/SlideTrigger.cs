/// A slope on which characters slide instead of running. Its object has the tag "SlideTrigger" and the layer "Level Design".
public class SlideTrigger : Behaviour
{
    public float forceRight = 1, forceLeft = 1;
    public bool alwaysLeftForce, alwaysRightForce;          // pushes to the left or to the right, whatever the slope
    public float speedConserv = 0.1f;
    public float gravityRatio = 1;

    readonly List<Custom2DController> controllerList = new();

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.PlayerLeaveSlide, PlayerLeaveSlide);
        EventManager.AddListener(CustomMessage.PlayerTransform, PlayerTransform);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.PlayerLeaveSlide, PlayerLeaveSlide);
        EventManager.RemoveListener(CustomMessage.PlayerTransform, PlayerTransform);
        foreach (var character in controllerList)
            if (character != null) character.SetSlide(false, null);
        controllerList.Clear();
    }

    public override void OnTriggerEnter(Contact contact) => OnTriggerStay(contact);

    public override void OnTriggerStay(Contact contact)
    {
        if (Enabled && contact.Other.IsBodyOf(out Custom2DController character)) SetPlayerSlide(character);
    }

    public void SetPlayerSlide(Custom2DController character)
    {
        if (!character.CanGoToSlide() || controllerList.Contains(character) && character.Slide) return;
        controllerList.RemoveNull().AddUniqueList(character);
        character.SetSlide(true, new()
        {
            forceRight = forceRight,
            forceLeft = forceLeft,
            alwaysLeftForce = alwaysLeftForce,
            alwaysRightForce = alwaysRightForce,
            speedConservation = speedConserv,
            gravityRatio = gravityRatio,
        });
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsBodyOf(out Custom2DController character) && controllerList.Remove(character)) character.SetSlide(false, null);
    }

    public void PlayerTransform(object change)
    {
        if (change is ChangeController { to: var form } && form != null && controllerList.Contains(form)) SetPlayerSlide(form);
    }

    /// Called when a character is no longer in any slide zone, for example because a zone has disappeared.
    public void PlayerLeaveSlide(object character) => controllerList.Remove(character as Custom2DController);
}
