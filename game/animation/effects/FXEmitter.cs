/// Knows the kind of a character and the ground below it, and so which effect belongs to an event.
public class FXEmitter : Behaviour
{
    public string characterType = CharacterFXManager.defaultCharacterType;
    public CustomBehavior controller;
    public GroundCheck groundCheck;

    public string groundType => groundCheck != null ? groundCheck.GetGroundType() : CharacterFXManager.defaultGroundType;

    public override void OnEnabled()
    {
        if (controller != null) return;
        controller = Get<CustomBehavior>();
        if (controller is Custom2DController { groundCheck: var probe } && probe != null) groundCheck = probe.Get<GroundCheck>();
    }

    public bool TrySpawnCharacterFX(string characterEvent, out string fxName) => FindEffectName(characterEvent, null, out fxName);
    public bool TrySpawnGroundFX(string groundEvent, out string fxName) => FindEffectName(groundEvent, groundType, out fxName);

    bool FindEffectName(string what, string ground, out string fxName)
    {
        fxName = "";
        if (!Enabled) return false;
        try { fxName = ground is null ? GlobalParam.CharacterFXManager[characterType, what] : GlobalParam.CharacterFXManager[characterType, ground, what]; }
        catch (Exception) { return false; }                       // a kind that isn't in the tables
        return !string.IsNullOrWhiteSpace(fxName);
    }
}
