/// Brings along what answers the sound events of an animation, and one of several voices.
public class SoundEventReceiverV2 : AnimatedSounds
{
    // Chance of its own: what is heard must not change what the game draws.
    static readonly Dice dice = new(1);

    public SceneObject[] soundEventReceiverPrefabs = [], additionnalRandomAudioGo = [];

    readonly List<SceneObject> variants = new();
    bool initDone;

    protected override string OwnNameOrigin => receivers.Count == 0 ? Origin + " " : Origin;

    public override void OnWake() => Init();

    public void Init()
    {
        if (initDone) return;
        initDone = true;
        FindController();
        foreach (var template in soundEventReceiverPrefabs) SpawnEventSound(template);
        foreach (var template in additionnalRandomAudioGo)
            if (SpawnEventSound(template).Is(out var variant)) variants.Add(variant);
        EnableOneRandom();
    }

    public void EnableOneRandom()
    {
        int drawn = variants.Count == 0 ? -1 : dice.Whole(0, variants.Count);
        for (int i = 0; i < variants.Count; i++) variants[i].SetActive(i == drawn);
    }
}
