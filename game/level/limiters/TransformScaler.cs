/// Makes something swell or shrink for a while when it is touched, switched on or triggered from elsewhere.
public class TransformScaler : Behaviour, IFxReferences
{
    /// Times are seconds; without a curve the change is even.
    public class Transformation
    {
        public float transitionInTime = 2;
        public Curve transitionInCurve;
        public float timeWithDesiredScale = 3;
        public Vector3 desiredScale = Vector3.One;
        public bool goBackToScaleAtEnd = true;
        public Vector3 desiredScaleAfterEnd = Vector3.One;
        public float transitionOuTime = 2;
        public Curve transitionOutCurve;
    }

    const string SoundLabel = "Transform scaler : ";

    public Transform toScale;                       // if not set, this object's own
    public bool disableEnable;                      // the object is visible only while it changes its size
    public bool triggerOnEnable, triggerOnHit;
    public Transformation tranistionOnHit = new();
    public CollisionOptions colOption = new();
    public float cooldown = 2;                      // seconds
    [FxName] public string fxToPlayOnhit;
    [AudioEvent] public string soundToPlayOnHit, soundToPlayOnGoBack;
    public SceneObject playSoundOn;                 // if not set, this object

    Routine transformationR;
    float nextHitAt;                                // game time

    public List<string> FxReferences => [fxToPlayOnhit];

    public override void OnEnabled()
    {
        if (toScale == null) toScale = Transform;
        else if (disableEnable && toScale != Transform) toScale.Object.Active = false;
        if (triggerOnEnable) Trigger();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (triggerOnHit && Clock.Now >= nextHitAt && colOption.CheckOptions(contact.Other, false)) Trigger();
    }

    public void Trigger()
    {
        if (toScale != null) FxSpawner.SpawnFx(fxToPlayOnhit, toScale.Position, null);
        Sound(soundToPlayOnHit);
        StartTransformation(tranistionOnHit);
        nextHitAt = Clock.Now + cooldown;
    }

    /// The change continues even if this object is switched off.
    public void StartTransformation(Transformation trans)
    {
        Stop(transformationR);
        if (toScale != null) transformationR = GlobalGameplayManager.singleton.Run(RunTransformation(trans));
    }

    IEnumerator<Wait> RunTransformation(Transformation trans)
    {
        if (disableEnable) toScale.Object.Active = true;
        yield return Wait.For(ScaleTo(trans.desiredScale, trans.transitionInTime, trans.transitionInCurve));
        yield return Wait.Seconds(trans.timeWithDesiredScale);
        if (!trans.goBackToScaleAtEnd || toScale == null) yield break;
        Sound(soundToPlayOnGoBack);
        yield return Wait.For(ScaleTo(trans.desiredScaleAfterEnd, trans.transitionOuTime, trans.transitionOutCurve));
        if (disableEnable && toScale != null) toScale.Object.Active = false;
    }

    IEnumerator<Wait> ScaleTo(Vector3 end, float seconds, Curve curve)
    {
        var start = toScale.LocalScale;
        for (float time = 0; time < seconds; time += Clock.Delta)
        {
            toScale.LocalScale = Blend(start, end, curve is null ? time / seconds : curve.At(time / seconds));
            yield return Wait.NextFrame;
            if (toScale == null) yield break;
        }
        toScale.LocalScale = end;
    }

    void Sound(string name)
    {
        if (this != null) Audio.Fire(name, playSoundOn != null ? playSoundOn : Object, SoundLabel);
    }
}
