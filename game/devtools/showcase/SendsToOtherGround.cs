/// Moves characters that touch it to the second ground, or back to the normal one.
/// The second ground is a layer. Things can't pass through it, but characters can, unless they were moved to it.
public class SendsToOtherGround : Behaviour
{
    public bool second;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<Custom2DController>() is not { } character || character == null || character.UseSecondaryGround == second) return;
        if (second) character.SetToSecondaryGround();
        else character.SetToNormalGround();
        Audio.Fire("UI_PlayerInfo_Select", Object);
    }
}
