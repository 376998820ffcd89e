/// When a boss falls apart, the little foes that he has brought run off screen.
/// Otherwise, they would sit on the hats of heroes who gather the boss's pieces.
public class LittleOnesRunOff : Behaviour
{
    const float SpeedRatio = 1.6f;                              // times as fast as usual

    [Needed] public BossFight fight;
    public float away = 56;                                     // units to either side of this object at which the little foes are off screen

    public override void OnPhysicsStep()
    {
        if (fight.CurrentStep < 0 || !fight.Boss.Is(out var boss) || !boss.IsDead || !EnemiesManager.singleton.Is(out var manager)) return;
        var foes = manager.GetAllEnemies(false);
        for (int i = foes.Count - 1; i >= 0; i--)
            if (foes[i].Get<AI2DController>().Is(out var little) && !little.IsDead && little.enemyFight.enemySizeType == EnemySizeType.little) SendOff(little);
    }

    void SendOff(AI2DController little)
    {
        float aside = little.GetPosition().X - Transform.Position.X;
        if (MathF.Abs(aside) > away - 2) little.DestroySelf();
        else if (!little.IsIn(StateNames.FastRunTransition))
            little.stateMachine.TransitionTo(StateNames.FastRunTransition,
                new FastRunTransitionParam { target = new(Transform.Position.X + Sign(aside) * away, little.GetPosition().Y), speedRatio = SpeedRatio, tolerance = 1 });
    }
}
