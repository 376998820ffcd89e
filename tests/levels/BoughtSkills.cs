using Brondelix.Content;

/// Skills that were bought with keys do in the levels what their texts promise.
public class BoughtSkills : PlayTest
{
    const int Rasko = 0, Yestin = 1, Borrak = 2, Pellwin = 3;

    static PlayerControllerCustom Hero => (PlayerControllerCustom)PlayerNetSpawner.SpawnedPlayers[0];

    static void Learn(SkillType skill, int upgrade = 0) => SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(skill, upgrade);

    [Theory]
    [InlineData(Rasko, true, 0.1f), InlineData(Rasko, false, 1), InlineData(Yestin, true, 1)]
    public void OnlyRaskoLearnsToSeeThroughLeaves(int hero, bool isLearned, float seen)
    {
        if (isLearned) Learn(SkillType.scenaryMask);
        Bot.Open("Bough", 722, under: 15, hero);
        GameLoop.RunFor(1, Bot.Frame);
        var leaves = Scenes.FindAll<SceneryMaskSkillActivator>().MinBy(each => MathF.Abs(each.Transform.Position.X - Hero.GetPosition().X));
        Assert.Equal(seen, leaves.GetBelow<SpriteRenderer>().color.A, 0.02f);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void SpilledPipsRollToBorrakOnceHeHasTheSkill(bool isLearned)
    {
        if (isLearned) Learn(SkillType.coinMagnet);
        Bot.Open("Orchard", 853, hero: Borrak);
        for (int i = 0; i < 8 && Spilled == 0; i++)
        {
            Tap(KeyCode.J);
            GameLoop.RunFor(0.4, Bot.Frame);
        }
        Assert.NotEqual(0, Spilled);
        GameLoop.RunFor(4, Bot.Frame);
        Assert.Equal(isLearned, Spilled == 0);
    }

    static int Spilled => Scenes.FindAll<CoinCollectible>().Count(pip => pip.delayMagnetTrigger && pip.IsOnAndActive);

    [Theory]
    [InlineData("Fry", true), InlineData("Hound", true), InlineData("Hound", false)]
    public void BeatenFoesDropHeartsOncePellwinHasTheSkill(string creature, bool isLearned)
    {
        if (isLearned) Learn(SkillType.regeneration);
        Bot.Open("Orchard", 24, hero: Pellwin);
        bool fell = false;
        for (int i = 0; i < 40 && !fell; i++)
        {
            var foe = PrefabPool.Instantiate(Creatures.Of(creature), Hero.GetPosition() + new Vector3(14, 3, 0), Quaternion.Identity).Get<AI2DController>();
            GameLoop.RunFor(0.1, Bot.Frame);
            foe.Death(Hero.Object);
            fell = GameLoop.RunUntil(() => Scenes.FindAll<PrefabPool.PooledObject>().Any(each => each.IsOnAndActive && each.model.Name == GlobalFxReferences.Current.lumeLife), 0.3f);
        }
        Assert.Equal(isLearned, fell);
    }
}
