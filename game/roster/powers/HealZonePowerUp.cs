using RaskoToTavikLib;

/// A warm ring around a hero. It heals heroes and the creatures they steer, freezes everybody else, and lets no shot through.
public partial class HealZonePowerUp : Behaviour, IFxReferences
{
    const string Opening = "HealZoneOn", Fading = "HealZoneFadeOut";
    const float FadedAt = 0.95f;                        // share of the fading clip after which the zone is switched off

    [KeepOnReset] static readonly Hit[] touched = new Hit[64];

    public float healPerSecond = 2;
    public float powerUpRessourceConsumption = 2;       // not used: the hero's power has its own cost
    // Overridden in content/heroes/HeroPowers.cs.
    public LayerMask touchWho;                          // layers whose things are affected if they are already inside when the zone opens
    public bool applyHeal = true, touchSelf = true;
    public string healFX = "BonusHeal";

    readonly List<CustomBehavior> controllerToHeal = new();
    readonly Dictionary<CustomBehavior, SceneObject> healFxPerPlayer = new();      // null until the effect is loaded
    CircleCollider myCol;
    Custom2DController myController;
    Animator myAnimator;
    Routine fadeOutRun;

    public List<string> FxReferences => [healFX, fxToSpawnFreeze, fxToSpawnOutOfFreeze];

    public override void OnWake() => (myCol, myController, myAnimator) = (Get<CircleCollider>(), GetAbove<Custom2DController>(), Get<Animator>());

    public override void OnEnabled()
    {
        myCol.Enabled = true;
        int count = Physics.CircleCast(Transform.Position.Flat() + myCol.offset, myCol.radius, Vector2.UnitY, 0.1f, touchWho, touched);
        for (int i = 0; i < count; i++) OnTouched(touched[i].Collider);
        Array.Clear(touched);
        controllerToHeal.AddUniqueList(myController);
        nextHitIn = 0;
        myAnimator.Play(Opening);
    }

    public override void OnTriggerEnter(Contact contact) => OnTouched(contact.Other);

    void OnTouched(Collider other)
    {
        if (other.GetAbove<CustomBehavior>().Is(out var character)) controllerToHeal.AddUniqueList(character);
        else if (other.Get<Projectile>().Is(out var shot)) shot.ExploseAndDestroy(Layer, Object);
        else if (other.Get<DamageTrigger>() != null && other.Get<HealthManager>().Is(out var health)) health.SetLifeTo(0);
    }

    // This is also called when only a character's weapon leaves the zone or is switched off. The character is inside as long as his body touches the zone.
    public override void OnTriggerExit(Contact contact)
    {
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var character)) return;
        bool stays = character.GetPhysCol().Is(out var body) && body != contact.Other && myCol.Enabled && myCol.IsTouching(body);
        if (!stays) controllerToHeal.Remove(character);
    }

    public override void OnFrame()
    {
        if (PauseManager.IsTimePaused) return;
        bool strikes = IsHitDue();
        for (int i = controllerToHeal.Count - 1; i >= 0; i--)
        {
            var member = controllerToHeal[i];
            if (member == null) controllerToHeal.RemoveAt(i);
            else if (member is not Custom2DController character) Chill(member, strikes);
            else if (character.GetIsPlayerOrControlled()) Heal(character);
            else Repel(character, strikes);
        }
        ReleaseUnneededFx();
    }

    void Heal(Custom2DController ally)
    {
        if (!applyHeal || ally.IsDead || !touchSelf && ally == myController) return;
        if (healFxPerPlayer.TryAdd(ally, null)) ShowHealing(ally);
        if (!ally.Invisible && ally.HealthManager != null) ally.HealthManager.ApplyHeal(healPerSecond * Clock.Delta);
    }

    void ShowHealing(Custom2DController ally) => FxSpawner.SpawnFx(healFX, ally.GetCenterPosition(), effect =>
    {
        if (ally == null || !healFxPerPlayer.TryGetValue(ally, out var shown) || shown != null) PrefabPool.Release(effect);
        else
        {
            RaskoToTavikGameObject.RecursiveLink(effect.Transform, ally, ally.VisualCenterOffset.WithZ(-1));
            healFxPerPlayer[ally] = effect;
        }
    });

    void ReleaseUnneededFx()
    {
        foreach (var (ally, effect) in healFxPerPlayer)
        {
            if (controllerToHeal.Contains(ally)) continue;
            PrefabPool.Release(effect);
            healFxPerPlayer.Remove(ally);
        }
    }

    public void FadeOut()
    {
        if (!IsOnAndActive) return;
        myCol.Enabled = false;
        myAnimator.Play(Fading);
        fadeOutRun.Stop();
        fadeOutRun = Run(GoWhenFaded());
    }

    IEnumerator<Wait> GoWhenFaded()
    {
        while (myAnimator.State() is not { Name: Fading, NormalizedTime: >= FadedAt }) yield return Wait.NextFrame;
        Object.Active = false;
    }

    public override void OnDisabled()
    {
        controllerToHeal.Clear();
        ReleaseUnneededFx();
        fadeOutRun.Stop();
    }
}
