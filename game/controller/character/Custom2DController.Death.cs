// Dying, going, and being hidden while others play its part.
public partial class Custom2DController
{
    /// The tag of a child that only its states switch on: showing the character switches on all others.
    public const string StaysOff = "NoChangeOnShowAll";

    public override void Death(SceneObject killer)
    {
        if (!canDie || IsDead) return;
        IsDead = true;
        OnDeathEvent?.Invoke();
        LastKiller = killer;
        EndGraphics();
        if (stateMachine != null) stateMachine.TransitionTo(StateNames.Dead, killer);
    }

    public virtual void Resurect() { }

    public override void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier,
        SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset)
    { }

    /// Takes what belongs to it along; without anything, itself.
    public virtual void UnspawnRelated()
    {
        OnUnspawn?.Invoke();
        TavikGameObject.Destroy(RelatedGameObject);
        FxSpawner.ClearFxfromController(this);
    }

    /// With its graphics switched off altogether, or only what hangs on them.
    public virtual void HideAll(bool hideGraphics)
    {
        Hidden = true;
        if (graphics != null)
        {
            if (hideGraphics) graphics.Active = false;
            else SwitchChildren(graphics, false);
        }
        SwitchChildren(RelatedGameObject, false);
        SetFXEmitterActive(false);
        if (colliders != null) colliders.Active = false;
        ShowMesh(false);
        if (HealthManager != null) HealthManager.HideLifeBarInstant();
    }

    public virtual void ShowAll()
    {
        Hidden = false;
        if (colliders != null) colliders.Active = true;
        if (graphics != null)
        {
            graphics.Active = true;
            SwitchChildren(graphics, true);
        }
        SwitchChildren(RelatedGameObject, true, except: StaysOff);
        SetFXEmitterActive(true);
        ShowMesh(true);
    }

    static void SwitchChildren(SceneObject parent, bool on, string except = null)
    {
        for (int i = 0; i < parent.Transform.ChildCount; i++)                   // a hook may add or take away some
            if (parent.Transform.Child(i) is var child && child.Tag != except) child.Object.Active = on;
    }

    public void ShowMesh(bool shown)
    {
        if (customAnimator != null && customAnimator.MeshRenderer.Is(out var mesh)) mesh.Enabled = shown;
    }
}
