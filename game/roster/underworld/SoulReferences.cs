/// The light that floats over a hero in the underworld, tied to him by a thread. The player steers it; it swells and shrinks by itself.
public class SoulReferences : Behaviour
{
    public RigidBody rigid;
    public SpringJoint joint;
    public CollidingEnumerator underSoulColList;        // the elastic platform that the light lies on
    public SpriteRenderer shootArrow, JumpArrow;
    public Transform JumpArrowMover;
    public SpriteRenderer spriteRend;
    public Sprite[] spritePerPlayer = [];
    public ClipPlayer animationComp;
    public string soulPullingAnim = "PlayerSoul_Idle", idleAnim = "PlayerSoul_Charge";      // the names look swapped but are right: "PlayerSoul_Idle" is the clip for pulling
    public PlayerSoulSounds sounds;
    public string fxOnDeath = "";

    Vector3 lastScale = Vector3.One;
    Routine? fadeOutGlide;                              // null until the light has shrunk for the first time

    public float soulModeStopMove { get; set; }         // seconds for which the hero stands still
    public float currentForceFromPlayerRatio { get; set; }
    public bool overridedValues { get; set; }           // something else sets the light's mass, drag and gravity
    public ChangeTransformRigidbodyRandom.ChangeRigidbody2DValues newRigidValuesOnActivation { get; set; }
    public float lastInitTime { get; set; }             // seconds since the light was reset, up to 1
    public bool canTakeDamage { get; set; } = true;

    public bool isElasticJumping { get; set; }          // the light lies on an elastic platform
    public bool isPullingElastic { get; set; }
    public float canPullIn { get; set; }                // seconds until the light can be pulled again
    public Vector2 lastPullingDir { get; set; }

    public Vector2 lastShootingDir { get; set; }
    public float lastTimeShoot { get; set; }            // seconds since the last shot
    public SceneObject specialShootObject { get; set; }

    public bool gliding { get; set; }
    public float glidingRatio { get; set; }             // how far the light has swollen, 0 to 1
    public float glideOutSpeedRatio { get; set; }

    static UnderworldSoulParam Tuning => UnderworldSoulParam.singleton;

    public void InitSprite(int id)
    {
        if (spriteRend != null && (uint)id < spritePerPlayer.Length) spriteRend.sprite = spritePerPlayer[id];
    }

    public void ActivateSoul(bool active)
    {
        if (this != null && rigid != null) rigid.Object.Active = active;
    }

    /// The light leaps up out of the hero's chest.
    public void LeapOut(float speed)
    {
        rigid.Velocity = new(0, speed);
        FxSpawner.SpawnFx(fxOnDeath, Transform.Position, null);
    }

    public void OnDeath()
    {
        ActivateSoul(false);
        Sound(sounds.onSoulStopGrowing, "Stop Soul Growing - death");
        StopSlideSound();
    }

    public void Sound(string name, string origin) => Audio.Fire(name, sounds.Object, origin);

    public void StopSlideSound()
    {
        if (sounds.soundDuringSlide != null) sounds.soundDuringSlide.Stop();
    }

    // ---- swelling and shrinking

    /// Scales only the child objects. The light's own object holds the joint for the thread to the hero, which must not be scaled.
    public void SetLocalScale(Vector3 newScale)
    {
        foreach (var child in Transform) child.LocalScale *= newScale / lastScale;
        lastScale = newScale;
    }

    public void ShowSwelling() => SetLocalScale(new(Blend(1, Tuning.maxScale, glidingRatio)));

    public void StopGlideFadeOut(bool stopSound)
    {
        if (fadeOutGlide is not { } fade) return;
        fade.Stop();
        if (stopSound) Sound(sounds.onSoulStopGrowing, "Stop Soul Growing - cut");
    }

    public void OnExitGlideTrigger(float glideOutSpeedRatio)
    {
        StopGlideFadeOut(false);
        fadeOutGlide = Run(SmoothFadeOutGlide(glideOutSpeedRatio));
    }

    /// Sets the light's size: a `ratio` of 0 is its usual size, 1 its largest. From there, the light shrinks again.
    public void ForceGlideAtRatio(float ratio, float glideOutSpeedRatio)
    {
        StopGlideFadeOut(true);
        glidingRatio = ratio;
        fadeOutGlide = Run(SmoothFadeOutGlide(glideOutSpeedRatio));
    }

    /// Lets the light shrink. It carries the hero until the end.
    public IEnumerator<Wait> SmoothFadeOutGlide(float glideOutSpeedRatioParam)
    {
        glideOutSpeedRatio = glideOutSpeedRatioParam > 0 ? glideOutSpeedRatioParam : 1;     // the parameter is 0 if no warm air has set this light's speed yet: it then shrinks at the usual speed
        while (glidingRatio > 0)
        {
            glidingRatio = float.Max(0, glidingRatio - Tuning.glideOutSpeed * Clock.Delta * glideOutSpeedRatio);
            ShowSwelling();
            rigid.GravityScale = Tuning.maxGravity;
            yield return Wait.NextFrame;
        }
        rigid.Transform.LocalScale = Vector3.One;
        rigid.GravityScale = Tuning.baseGravity;
        Sound(sounds.onSoulStopGrowing, "Stop Soul Growing - end");
    }
}
