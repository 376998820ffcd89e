/// Small heroes on the loading screen. They move when players hold a button.
public class LoadingPopulate : Behaviour
{
    public class GraphicData
    {
        public SkeletonGraphic skeleton;
        public Animator animator;                   // if set, this animator plays the same clips as `skeleton`
        public string toPlay = "", idle = "";
        public float minTime = 0.8f;                // seconds that a movement lasts at least
        public int[] allActions = [];
        [NotStored] public bool playing;
        [NotStored] public float timeSincePlaying;

        internal void Play(string clip)
        {
            skeleton.Object.GetOrAdd<ClipPlayer>().Play(clip);
            if (animator != null) animator.Play(clip);
        }

        internal void PlayIdle()
        {
            Play(idle);
            playing = false;
        }
    }

    const float CrossFadeTime = 1.5f;

    public GraphicData[] allPopulate = [];
    public Image fakeFadeImg;
    // Overridden in content/boot/LoadingScreenArt.cs.
    public float fakeFadeDuration = 1.5f;

    [NotStored] public Routine run;
    [NotStored] public bool fadingOut;
    Routine fade;

    public override void OnEnabled()
    {
        fadingOut = false;
        foreach (var each in allPopulate)
        {
            if (each.skeleton == null) continue;
            each.PlayIdle();
            each.timeSincePlaying = 0;
        }
        if (fakeFadeImg != null)
        {
            fakeFadeImg.Object.Active = true;
            FadeCurtain(1, 0, fakeFadeDuration);
        }
        run = Run(Play());
        EventManager.AddListener(CustomMessage.AllScenesLoaded, FadeOutFakeImg);
    }

    public override void OnDisabled()
    {
        Stop(run);
        EventManager.RemoveListener(CustomMessage.AllScenesLoaded, FadeOutFakeImg);
    }

    void FadeCurtain(float from, float to, float seconds)
    {
        Stop(fade);
        if (fakeFadeImg != null) fade = Run(TavikAnimation.FadeAlpha(fakeFadeImg, from, to, seconds, null, true));
    }

    IEnumerator<Wait> Play()
    {
        while (true)
        {
            foreach (var each in allPopulate)
                if (each.skeleton != null) Move(each);
            yield return Wait.NextFrame;
        }
    }

    void Move(GraphicData who)
    {
        bool isDue = false;
        if (who.playing)
        {
            who.timeSincePlaying += Clock.UnscaledDelta;
            isDue = who.timeSincePlaying > who.minTime;
        }
        if (!fadingOut && IsHeld(who.allActions))
        {
            isDue = false;
            if (!who.playing)
            {
                (who.playing, who.timeSincePlaying) = (true, 0);
                who.Play(who.toPlay);
            }
        }
        if (isDue) who.PlayIdle();
    }

    static bool IsHeld(int[] actions)
    {
        foreach (int action in actions)
            foreach (var player in Input.Players)
                if (player.Held(action)) return true;
        return false;
    }

    /// Called once the level is loaded. A curtain fades in over the small heroes, and they no longer move when players press buttons.
    public void FadeOutFakeImg(object obj)
    {
        FadeCurtain(fakeFadeImg != null ? fakeFadeImg.color.A : 0, 1, CrossFadeTime);
        fadingOut = true;
        CallLater(nameof(StopInputs), CrossFadeTime);
    }

    public void StopInputs() => Stop(run);
}
