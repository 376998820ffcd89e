// Places on the podium: each player's hero by his rank, or for a lone player all four heroes by how long he played them.
public partial class AdventureEndOfLevel
{
    const int WinnerPlace = 0, LastPlace = 3;   // places on the podium, from the top
    const float HeroRevealDelay = 0.1f;         // real seconds: by then, the hero has taken his pose
    const string EntranceState = "EndLevel", NoSkin = "-1";

    public string victoryAnim = "Victory", defeatAnim = "Defeat";
    public Transform[] characterVisuPosition = [];      // by rank: the winner's place first
    public float[] normalCharacterOverrideScale = [], cartoonCharacterOverrideScale = [];       // by hero
    public Vector3[] normalCharacterOffsetPosition = [], cartoonCharacterOffsetPosition = [];

    // Heroes who make an entrance in the first phase of the results.
    public SceneObject normalCharacterFolder, cartoonCharacterFolder;
    public Animator[] normalCharacterAnimator = [], cartoonCharacterAnimator = [];

    [NotStored] public SceneObject[] characters = new SceneObject[PlayerNetSpawner.SlotCount];

    Animator[] characterAnimator = [];
    MeshRenderer[] characterRenderer = [];

    void ChooseCharacterStyle()
    {
        characterAnimator = isCharacterChild ? cartoonCharacterAnimator : normalCharacterAnimator;
        characterRenderer = Array.ConvertAll(characterAnimator, static animator => animator.Get<MeshRenderer>());
        normalCharacterFolder.SetActive(false);
        cartoonCharacterFolder.SetActive(false);
    }

    public void AnimPhase1Character()
    {
        (isCharacterChild ? cartoonCharacterFolder : normalCharacterFolder).SetActive(true);
        foreach (var (animator, renderer) in characterAnimator.Zip(characterRenderer))
        {
            renderer.Enabled = false;
            animator.Play(EntranceState);
            TavikUtility.RunWhenTrue(this, () => renderer.Enabled = true, () => animator.State().Name == EntranceState);
        }
    }

    void InstantiateCharacter()
    {
        var players = PlayerNetSpawner.PlayerSlots;
        if (players is [var alone])
            foreach (var (place, hero) in Enumerable.Range(0, characters.Length).OrderByDescending(alone.perMapStatistics.GetTimeWithCharacter).Index())
                characters[hero] = CreateFigure(hero, place);
        else
            foreach (var stats in GradedPlayers) characters[stats.playerID] = CreateFigure(players[stats.playerID].playerprefabIndex, stats.rankingPosition);
    }

    SceneObject CreateFigure(int hero, int place)
    {
        var figure = SpawnPrevisualisationPlayer(hero, place);
        if (place is WinnerPlace or LastPlace && figure.Active && figure.Get<Animator>().Is(out var animator)) animator.Play(place == WinnerPlace ? victoryAnim : defeatAnim);
        return figure;
    }

    /// Returns an empty object for a hero without a figure.
    SceneObject SpawnPrevisualisationPlayer(int characterIndex, int positionIndex)
    {
        var spot = characterVisuPosition[positionIndex];
        if (!PlayerNetSpawner.GetPlayerTypePrefab(characterIndex, 0, ForceModeGetPlayerPrefab.Prefab).Is(out var template) || !template.Get<Custom2DController>().Is(out var hero)
            || hero.onlyGraphicPrefab == null || hero.allSkinData is not [{ Name: not NoSkin and var skin }, ..]) return new("Nobody", spot);

        var figure = Copy(hero.onlyGraphicPrefab, spot);
        (figure.Transform.LocalPosition, figure.Layer) = (Vector3.Zero, Layers.Default);
        if (figure.Get<IPosed>() is { Pose: { } pose }) pose.Skin = skin;
        if (figure.Get<MeshRenderer>().Is(out var renderer))
        {
            (renderer.Enabled, renderer.order) = (false, 0);
            TavikUtility.RunAfterWithCoroutine(this, () => renderer.Enabled = true, HeroRevealDelay, unscaled: true);
        }
        spot.LocalScale = new((isCharacterChild ? cartoonCharacterOverrideScale : normalCharacterOverrideScale)[characterIndex]);
        spot.LocalPosition += (isCharacterChild ? cartoonCharacterOffsetPosition : normalCharacterOffsetPosition)[characterIndex];
        return figure;
    }
}
