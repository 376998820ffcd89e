namespace Brondelix.Content;

/// Balls of soap: draughts carry them off, and struck hard they bowl foes over. Each lies on the ground; a new one comes when it is gone.
public static class SoapBalls
{
    const float Hard = 14;                          // units a second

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
