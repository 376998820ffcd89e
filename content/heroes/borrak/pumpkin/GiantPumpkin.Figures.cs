namespace Brondelix.Content.Puppets;

public sealed partial class GiantPumpkin
{
    const float Diameter = 7.4f;                                // units

    public override MovementValues Movement => new(Height: Diameter, Speed: 36, Drag: 2.8f, Jump: 632, Gravity: 6, Glide: 1, Bounce: 560);
    public override float Width => Diameter;

    public override void SetUpBody(SceneObject body, SceneObject looks)
    {
        var controller = body.Get<PlayerControllerCustom>();
        (controller.maxPossibleJumps, controller.classicStickToGround) = (1, false);
        AddAttackBox(body, Diameter + 1.6f, Diameter, new(0, Diameter / 2), push: new(460, 620));
        looks.With<SoundWhileInState>(s => (s.state, s.start, s.stop) = ("Roll", Sounding.Transformations.PumpkinRolls, Sounding.Transformations.PumpkinRests));
        var aura = Aura(body);
        body.With<PlayerStateMachine_BigPig>(m =>
            (m.baseS.damagetrigger, m.baseS.powerUpAnimator, m.baseS.powerUpSlashFX) = (aura.Get<DamageTrigger>(), aura.Get<Animator>(), FlyingSeed));
    }

    /// A glow around the pumpkin that hurts more than its body does. It comes with the first upgrade.
    static SceneObject Aura(SceneObject body)
    {
        const float Reach = Diameter / 2 + 1.6f;
        var graph = new AnimatorGraph { Name = "Aura" }.Trigger("Off");
        var layer = graph.Layer("Base");
        layer.State("On", new ObjectClip("On", 0.6f, true).Scale("Ring", (0, 1, 1), (0.3f, 1.07f, 1.07f), (0.6f, 1, 1))).To("Off").When("Off");
        layer.State("Off", new ObjectClip("Off", 0.3f).Scale("Ring", (0, 1, 1), (0.3f, 0, 0)));
        return new SceneObject("Aura", body.Transform).Off().At(0, Diameter / 2).OnLayer(Layers.PlayerFightCollider)
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (Reach, true))
            .With<DamageTrigger>(t =>
            {
                (t.layers, t.targetType, t.powerUpDamage) = (LayerMask.Of(Layers.EnemyDamageReceiver), DamageTrigger.TargetType.Enemies, true);
                (t.cooldown, t.forceApplied, t.forceDependsOnDir) = (0.33f, new(460, 620), true);
            })
            .Child("Ring", ring => ring.At(0, 0, 0.3f)
                .Child("Glow", o => o.Scaled(Reach / 10, Reach / 10).Drawn("powers/warm-ring", Color.Hex("#ffd23c"))
                    .With<Sway>(s => (s.degrees, s.seconds) = (25, 2))))
            .With<Animator>(a => a.graph = graph);
    }
}
