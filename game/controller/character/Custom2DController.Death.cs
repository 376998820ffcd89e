// How a character dies, leaves the level, or is hidden while another one stands in for it.
public partial class Custom2DController
{
    /// Tag of child objects that only the character's states switch on. Showing the character switches on all the others.
    public const string SwitchedByStatesTag = "NoChangeOnShowAll";

    public override void Death(SceneObject killer)
    {
        if (!canDie || IsDead) return;
        IsDead = true;
        OnDeathEvent?.Invoke();
        LastKiller = killer;
        EndBonusGraphics();
        if (stateMachine != null) stateMachine.TransitionTo(StateNames.Dead, killer);
    }

    public virtual void Resurect() { }

    public override void InitSpawning(Vector3 spawnTarget, float speed, bool spawnWithoutCollider, EnemySpawnerActivable.EnemiesModifiers modifier,
        SpawnEnemies.EnemyModifiers modifiers, bool skipSpawning, EnemiesPropertiesPreset preset)
    { }

    /// Removes the object that belongs to the character, or the character itself if there is none.
    public virtual void UnspawnRelated()
    {
        OnUnspawn?.Invoke();
        TavikGameObject.Destroy(RelatedGameObject);
        FxSpawner.ClearFxfromController(this);
    }

    /// Hides the character: switches its graphics off altogether, or only their child objects.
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
        SwitchChildren(RelatedGameObject, true, except: SwitchedByStatesTag);
        SetFXEmitterActive(true);
        ShowMesh(true);
    }

    static void SwitchChildren(SceneObject parent, bool on, string except = null)
    {
        for (int i = 0; i < parent.Transform.ChildCount; i++)                   // by index, because switching a child on or off may add or remove others
            if (parent.Transform.Child(i) is var child && child.Tag != except) child.Object.Active = on;
    }

    public void ShowMesh(bool shown)
    {
        if (customAnimator != null && customAnimator.MeshRenderer.Is(out var mesh)) mesh.Enabled = shown;
    }
}
