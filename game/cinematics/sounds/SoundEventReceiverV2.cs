/// Spawns the objects that play the sounds of an animation, and picks one of several voices at random.
public class SoundEventReceiverV2 : AnimationSounds
{
    // Has its own dice, so that sounds don't change the random numbers of the game itself.
    static readonly Dice dice = new(1);

    public SceneObject[] soundEventReceiverPrefabs = [], additionnalRandomAudioGo = [];

    readonly List<SceneObject> variants = new();
    bool initDone;

    protected override string CustomEventOrigin => receivers.Count == 0 ? SoundOrigin + " " : SoundOrigin;

    public override void OnWake() => Init();

    public void Init()
    {
        if (initDone) return;
        initDone = true;
        FindCharacter();
        foreach (var template in soundEventReceiverPrefabs) SpawnEventSound(template);
        foreach (var template in additionnalRandomAudioGo)
            if (SpawnEventSound(template).Is(out var variant)) variants.Add(variant);
        EnableOneRandom();
    }

    public void EnableOneRandom()
    {
        int drawn = variants.Count == 0 ? -1 : dice.Int(0, variants.Count);
        for (int i = 0; i < variants.Count; i++) variants[i].SetActive(i == drawn);
    }
}
