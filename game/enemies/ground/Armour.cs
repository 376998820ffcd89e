using RaskoToTavikLib;

/// Heroes' own blows glance off an enemy's front, or off all of it, and only push it. Things that are thrown at it or come down on it still count.
/// On "Easy" some blows get through.
public class Armour : Behaviour
{
    const float PushTime = 0.2f;                    // seconds

    public bool coversAllSides;
    public float pushForce;                         // force that pushes the enemy back when a blow glances off

    AI2DController body;

    public override void OnWake() => body = Get<AI2DController>();

    public bool ShrugsOff(FightComponent hero) => CoversSideOf(hero) && !(DifficultyMode.GetArmourPierceChance() is > 0 and var share && Dice.Shared.Chance(share));

    bool CoversSideOf(FightComponent hero) => coversAllSides || Sign(hero.Transform.Position.X - body.Transform.Position.X) == body.GetSpriteDirection();

    public void PushBack(FightComponent hero)
    {
        if (pushForce > 0) body.Run(RaskoToTavikAnimation.ApplyForce(body, new(pushForce * Sign(body.Transform.Position.X - hero.Transform.Position.X), 0), PushTime));
    }
}
