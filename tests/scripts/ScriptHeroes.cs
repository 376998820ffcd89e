using Brondelix.Content;
using static SpecialRules;

/// What scripts change about heroes, and about what their players see.
public class ScriptHeroes : RosterTest
{
    static PlayerControllerCustom Hero => HeroOf(0);

    static ScriptMachine Play(params ScriptAction[] actions)
    {
        var script = Scripting.AddScript(new SceneObject("Story").Off()).State("Only", actions);
        script.Object.Active = true;
        script.Start();
        return script;
    }

    [Fact]
    public void HeroesFlyOnlyWhereRulesAllowIt()
    {
        SetFlyMode Allow(bool inverse) => new() { target = Hero.Object, inverse = inverse, setStateMachineToFlyMode = false, maximumTimeFlyMode = 7f };
        Play(Allow(false));
        Assert.Equal((false, 0), (Hero.CanEnterFlyMode, Hero.FlyModeRemainingTime));
        SpecialRules.singleton.EnableNewRule(RuleType.AlwaysFlyMode, new(), null);
        Play(Allow(false));
        Assert.Equal((true, 7), (Hero.CanEnterFlyMode, Hero.FlyModeRemainingTime));
        Play(Allow(true));
        Assert.Equal((false, 0), (Hero.CanEnterFlyMode, Hero.FlyModeRemainingTime));
    }

    [Fact]
    public void AHeroWithoutTheWantedFormGetsOneThatHeHas()
    {
        var heroes = PlayerNetSpawner.MyInstance.currentPlayersPrefabs;
        (heroes[Rasko].prefabs, heroes[Borrak].prefabs) = ([new()], [new(), new()]);
        var script = Play(new ChangePlayerSubType { newSubType = PlayerSubType.Both }, new ChangePlayerSubType { changeType = ChangePlayerSubType.ChangeType.PVP, toChangeIndex = 1, newSubType = PlayerSubType.Child });
        Wait(0.1f);
        Assert.Equal((PlayerSubType.Normal, PlayerSubType.Child), (heroes[Rasko].overridePlayerSubTypeIndex, heroes[Borrak].overridePlayerSubTypeIndex));
        Assert.Equal(PlayerSubType.Normal, Slot(0).playerSubTypeIndex);
        Assert.NotNull(script);
    }

    [Fact]
    public void OnlyButtonsAndHeroesNotYetEarnedAreHidden()
    {
        var saved = SaveManager.GetSavedData().savedGameValues;
        saved.buttonActivatedType = [ButtonToActivateType.Dash];
        saved.playerIndexUnlock = [Rasko, Yestin];
        Play(new DisableMobileUI { buttonTypeArray = [ButtonToActivateType.Dash, ButtonToActivateType.Attack], portraitToDisableArray = [PlayerType.Yestin, PlayerType.Pellwin] });
        Assert.Equal([ButtonToActivateType.Attack], MobileSpecialInputHandler.currentButtonDesactivated);
        Assert.Equal([Pellwin], PlayerUI.GetPlayerUI().playerHiddenPortrait);
        Play(new DisableMobileUI());
        Assert.Empty(MobileSpecialInputHandler.currentButtonDesactivated);
        Assert.Empty(PlayerUI.GetPlayerUI().playerHiddenPortrait);
    }

    [Fact]
    public void HeroesAreListedByKindRangeAndState()
    {
        Join(1);
        Wait(2);
        Put(0, 0);
        Put(1, 30);
        var here = new SceneObject("Here").At(0, Floor);
        int Count(Action<GetPlayers> ask)
        {
            var script = Scripting.AddScript(here);
            var list = new GetPlayers { storePlayerCount = script.Variable<int>("count") };
            ask(list);
            script.State("Only", list).Start();
            return (int)script.Get("count");
        }
        Assert.Equal((2, 1, 1, 0, 2), (Count(_ => { }), Count(all => (all.inRange, all.range) = (true, 20)), Count(all => all.playerPrefabType = PlayerPrefabType.Rasko),
            Count(all => (all.onlyInTeam, all.teamIndex) = (true, 1)), Count(all => (all.onlyNotInTeam, all.teamIndex) = (true, 1))));
        Beat(1);
        Wait(0.5f);
        Assert.Equal((1, 2), (Count(_ => { }), Count(all => all.deadPlayersToo = true)));
    }
}
