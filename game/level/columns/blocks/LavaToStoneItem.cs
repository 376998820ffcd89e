using Tavik.Visual;

/// A block of a column. While hot it only glows; as stone it carries heroes, until a blow smashes it and the blocks above come down.
public class LavaToStoneItem : Behaviour, IFxReferences
{
    public const string matParams = "_Dissolve_MaskTex";
    public const float matParamsLava = 1, matParamsStone = 2, matParamsHide = 2, MatTransitionDuration = 0.15f;        // material values: hot, stone, hidden; seconds that a change takes

    const string FanTag = "LavaToStone";

    [Needed] public Collider hitReceiver;
    [Needed] public Renderer rend;
    public float fallingDuration = 1;                           // seconds it wobbles before it bursts
    [FxName] public string fxOnDestroy;
    public LayerMask destroyLayer = LayerMask.Of(Layers.PlayerFightCollider);
    [TagName] public string tagException = "";                  // colliders with this tag never smash it
    public bool crushAttackOnly;

    public LavaToStoneItem parentItem { get; set; }             // the block it rests on
    public LavaToStoneGroup myLavaToStoneGroup { get; set; }
    public bool isRoot { get; set; }
    public bool isLinkedToTheRoot { get; set; }
    public bool isSupportingCornerTrigger { get; set; }
    public bool isFalling { get; set; }
    public bool isColliderActive { get; private set; }          // whether the block is solid; off screen, its colliders are off anyway
    public Vector2 collisionDirection { get; private set; }     // direction of the blow that smashed it
    public float animationSpeed { get; set; }                   // progress a second
    public float animationTime { get; set; }
    public float startMatParams { get; set; }
    public float endMatParams { get; set; }
    public bool wasInit { get; private set; }

    BoxCollider ground;
    BrownianMotion brownianMotion;
    Material mat;
    Action onVisible, onInvisible;

    static readonly int lookProperty = Shader.PropertyId(matParams);

    public LavaToStoneItemStatemachine statemachine
    {
        get
        {
            if (field == null) field = Object.GetOrAdd<LavaToStoneItemStatemachine>();
            return field;
        }
    }

    public List<string> FxReferences => [fxOnDestroy];

    public void InitializeOnce()
    {
        if (wasInit) return;
        wasInit = true;
        ground = Get<BoxCollider>();
        ground.size = new(LavaToStoneGroup.blockSize);
        if (rend.Get<BrownianMotion>().Is(out brownianMotion)) brownianMotion.Enabled = false;
        mat = rend.Material;
        OnBecameInvisibleEvent();
    }

    public void RegisterCallBackVisible(UpdateOnVisible uvis)
    {
        uvis._OnBecameVisible += onVisible ??= OnBecameVisibleEvent;
        uvis._OnBecameInvisible += onInvisible ??= OnBecameInvisibleEvent;
    }

    public void UnregisterCallBackVisible(UpdateOnVisible uvis)
    {
        uvis._OnBecameVisible -= onVisible;
        uvis._OnBecameInvisible -= onInvisible;
    }

    public void OnBecameVisibleEvent() => SetSimulated(true);
    public void OnBecameInvisibleEvent() => SetSimulated(false);

    void SetSimulated(bool isSeen)
    {
        if (statemachine != null) statemachine.Enabled = isSeen;
    }

    public void EnableColliders(bool on) => ground.Enabled = hitReceiver.Enabled = on;

    public void EnableCollidersFromThis(bool on)
    {
        isColliderActive = on;
        EnableColliders(on);
    }

    // ---- blows

    public override void OnTriggerEnter(Contact contact)
    {
        var other = contact.Other;
        if (!destroyLayer.Has(other.Layer) || !string.IsNullOrEmpty(tagException) && other.Tag == tagException || other.Tag == FanTag) return;
        if (AttackerOf(other).Is(out var attacker))
        {
            if (crushAttackOnly && attacker.FightP is not { IsCrushing: true }) return;
            collisionDirection = new(attacker.GetSpriteDirection(), 0);
        }
        else if (crushAttackOnly) return;
        else collisionDirection = Unit((Transform.Position - other.Transform.Position).Flat());
        statemachine.SendMessageToStateMachine(LavaToStoneItemMessage.hit);
    }

    static Custom2DController AttackerOf(Collider blow) =>
        blow.Get<FightCollider>().Is(out var weapon) && weapon.attachedGameObject != null ? weapon.attachedGameObject.Get<Custom2DController>() : null;

    // ---- appearance and states

    public bool IsParentNotlinked() => !isRoot && parentItem != null && !parentItem.isLinkedToTheRoot;

    public void StartAnimation(float duration) => (animationTime, animationSpeed) = (0, 1 / duration);

    public bool IsAnimationEnded()
    {
        animationTime += Clock.Delta * animationSpeed;
        return animationTime is >= 1 or < 0;
    }

    public void AnimateMaterial(float dt)
    {
        if (mat != null) mat.Set(lookProperty, TavikGeometry.SmoothStep(startMatParams, endMatParams, animationTime));
    }

    public void MoveInAnimation(float dt) { }
    public void MoveOutAnimation(State state, float dt) { }

    public void BecomeLava()
    {
        StandStraight();
        rend.Enabled = true;
        EnableCollidersFromThis(false);
        isLinkedToTheRoot = true;
        isSupportingCornerTrigger = false;
        animationTime = 0;
        startMatParams = endMatParams = matParamsLava;
        AnimateMaterial(0);
    }

    void StandStraight() => rend.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, rend.Transform.LocalScale);

    public void Wobble(bool on)
    {
        if (brownianMotion == null) return;
        brownianMotion.Enabled = on;
        if (!on) StandStraight();
    }

    /// Smashes the block. It stays hidden until it becomes lava again.
    public void Burst()
    {
        FxSpawner.SpawnFx(fxOnDestroy, Transform.Position, null);
        rend.Enabled = false;
        isLinkedToTheRoot = isSupportingCornerTrigger = false;
        myLavaToStoneGroup.UpdateCornerTriggerPosition();
        EnableCollidersFromThis(false);
    }

    public override void OnDestroyed()
    {
        if (mat != null) DestroyNow(mat);
    }
}
