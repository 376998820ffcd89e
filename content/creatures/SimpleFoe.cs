using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Makes the simplest enemies. They have no feet: forces move them, and each has only a few states.
public static class SimpleFoe
{
    /// A body without any pictures: `WithCreatureLooks` adds them. The foe begins in the state with the tag `first`.
    public static SceneObject Body(string name, string first, float life, float width, float height)
    {
        var foe = Template(name).OnLayer(Layers.Enemy).With<RigidBody>(b => (b.GravityScale, b.Drag, b.Frozen, b.Interpolated) = (0, Foe.Drag, Freeze.Rotation, true))
            .With<CustomLightController>().With<HealthManager>(h => h.maxLife = life)
            .With<CustomLightFight>(f => f.canReceiveDamageCooldown = HitBoxes.FoeHitCooldown)
            .With<CustomizableStateMachine>(m => m.initialStateTag = first)
            .Child("HurtBox", box => box.OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(width, height), new(0, height / 2), true)));
        return foe.WithState<LightDeadStateHolder>(StateNames.Dead,
            h => (h.state.lumeType, h.state.dropRatio, h.state.toDisable) =
                (EnemyGroundDead.LumeSpawnType.LifeAndMana, 0.15f, [foe.GetBelow<Collider>()]));
    }

    /// Gives it the looks and the motions of the creature whose name it has.
    public static SceneObject WithCreatureLooks(this SceneObject foe)
    {
        var looks = new SceneObject("Graphics", foe.Transform).Shows(foe.Name).WithSounds();
        looks.Get<Animator>().graph = FoeAnimator.For(foe.Name);
        Highlighting.OutlineFoe(looks);
        return foe.Tuned<CustomBehavior>(c => c.graphics = looks);
    }
}
