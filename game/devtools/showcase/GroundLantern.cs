/// Whoever touches it walks on the second ground from then on, or on the first again.
public class GroundLantern : Behaviour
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
