// later: the heroes' combos and their power.
public class PlayerFight : Controller2DFightComponent
{
    public PlayerAttacksSet currentAttackSet { get; set; }

    public void EffectiveReadyForNextAttack(bool setCanFlipCharacter) { }
    public void AddPowerUpPoint(float value) { }
}
