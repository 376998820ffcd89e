namespace Brondelix.Content;

/// Balls of soap: draughts carry them off, and a hard blow makes them bowl foes over. Each lies on the ground; when it is gone, a new one comes.
public static class SoapBalls
{
    const float Hard = 14;                          // units a second: a ball at least this fast hurts foes

    public static SceneObject Ball()
    {
        var ball = Props.Apple().With<WindPushable>();
        ball.Name = "SoapBall";
        ball.Transform.Find("Art").Object.Scaled(0.8f, 0.8f).Tuned<SpriteRenderer>(s => s.sprite = Drawings.Art("panes/soap"));
        var edge = new SceneObject("Edge", ball.Transform).OnLayer(Layers.PlayerFightCollider)
            .With<DamageTrigger>(t =>
                (t.layers, t.damage, t.forceApplied, t.forceDependsOnDir) = (LayerMask.Of(Layers.EnemyDamageReceiver), 4, new(420, 200), true))
            .Add<CircleCollider>(c => (c.radius, c.IsTrigger) = (Props.Radius, true));
        return ball.With<ActivateColliderAtSpeed>(a => (a.target, a.minSpeed) = (edge, Hard));
    }
}
