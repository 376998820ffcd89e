/// Shows how much an enemy's shield has suffered: whole, dented, gone.
public class ShieldWear : Behaviour
{
    public SpriteRenderer shield;
    public Sprite whole, dented;

    AI2DController body;
    EnemyGroundStateMachine machine;

    public bool HasShield => machine.defend.HasShield;

    public override void OnWake() => (body, machine) = (Get<AI2DController>(), Get<EnemyGroundStateMachine>());

    public override void OnLateFrame()
    {
        shield.sprite = machine.defend.IsDented ? dented : whole;
        shield.Enabled = machine.defend.HasShield || body.CurrentStateInfo.IsName(EnemyGroundDefend.LoseShieldClip);
    }
}
