using Brondelix.Content;

/// Zones that ask for a button, and the button that everybody must hammer.
public class Prompting : GrabTest
{
    [Fact]
    public void AZoneBlocksItsButtonWhileAHeroIsInIt()
    {
        var zone = Put(Prompts.Zone(ActionId.Jump, 6, 5), 0, 0).Get<InputNeeded>();
        var heard = new List<string>();
        (zone.onlyWorkOnce, zone.toRunOnPress, zone.toRunOnPlayerLeave) = (false, _ => heard.Add("press"), _ => heard.Add("leave"));
        Hammer(KeyCode.Space, 1);
        Assert.True(hero.IsGrounded && !IsBlocked(hero, InputType.jump));
        Hammer(KeyCode.Space, 1);
        Wait(2);
        hero.SetPosition(new(4, 0, 0));                 // only the hero's back is still in the zone
        Wait(0.1f);
        Assert.True(IsBlocked(hero, InputType.jump));
        hero.SetPosition(new(9, 0, 0));
        Wait(0.1f);
        Assert.False(IsBlocked(hero, InputType.jump));
        Assert.Equal(["press", "leave"], heard);
    }

    [Fact]
    public void TheComputersHeroesAreNotAsked()
    {
        Friend(1);
        PlayerNetSpawner.hardwareController[1].isAI = true;
        var zone = Put(Prompts.Zone(ActionId.Grab, 6, 5), 0, 0).Get<InputNeeded>();
        Assert.Equal(1, zone.GetPlayerInZoneCount());
    }

    [Fact]
    public void SwitchingAZoneOffReleasesItsButton()
    {
        var zone = Put(Prompts.Zone(ActionId.Grab, 6, 5), 0, 0);
        Assert.True(IsBlocked(hero, InputType.grab) && MobileSpecialInputHandler.grabInputNeeded);
        zone.Active = false;
        Assert.False(IsBlocked(hero, InputType.grab) || MobileSpecialInputHandler.grabInputNeeded);
    }

    class Note : ReferenceActivable
    {
        public override Type[] CompatibleTypes => [typeof(SceneObject)];
        public Action<string> write;

        public override void Activate() => write(((SceneObject)references[0]).Name[..1]);
    }

    static void Ask(InputNeededFromEveryOne_Parameters order)
    {
        new SceneObject("HUD").Add<InputNeededFromEveryOne>();
        EventManager.SendMessage(order, CustomMessage.InputFromEveryOneNeeded);
    }

    // Each hero has to press three times. R and Y are the heroes, and the bar marks when they stop pressing.
    // A + or - right after a hero is his success or failure. Any other + or - is the result of the whole team.
    [Theory]
    [InlineData(false, -1, true, 0, 5, 1, "+|"), InlineData(false, -1, true, 0, 4, 1, "|-")]
    [InlineData(true, -1, true, 1, 3, 3, "|R+Y++"), InlineData(true, -1, false, 1, 3, 3, "R+Y++|")]
    [InlineData(true, -1, true, 1, 6, 0, "|R+Y--"), InlineData(true, -1, true, 0.5f, 3, 0, "|R+Y-+"), InlineData(true, -1, true, 0, 0, 0, "|R-Y--")]
    [InlineData(true, 0.5f, true, 1, 3, 0, "R+Y-+|")]
    public void EverybodyHammers(bool separated, float cutAt, bool delayed, float share, int first, int second, string told)
    {
        var (_, pad) = Friend(-20);
        string heard = "";
        Activable[] Telling(string outcome) => [new SceneObject("Note").With<Note>(n => n.write = who => heard += who + outcome).Get<Note>()];
        Ask(new()
        {
            actionNeeded = ActionId.Jump,
            numberOfInputsNeeded = 3,
            maxTimeToReact = 2,
            separatedForEachPlayer = separated,
            cutQTEAfterRatioOfSuccess = cutAt,
            neededPlayerCountRatio = share,
            perPlayerQTEParam = new() { delayToEndofAllPlayer = delayed, toActivateIfSuccess = Telling("+"), toActivateIfFail = Telling("-") },
            toRunIfSuccess = () => heard += "+",
            toRunIfFail = () => heard += "-",
        });
        Hammer(KeyCode.Space, first);
        Hammer(pad, PadElement.South, second);
        Assert.True(hero.IsGrounded);
        heard += "|";
        Wait(2.1f);
        Assert.Equal(told, heard);
        Assert.False(IsBlocked(hero, InputType.jump));
    }

    [Fact]
    public void EndingThePromptReleasesOnlyItsOwnBlocks()
    {
        Ask(new() { actionNeeded = ActionId.Move_Horizontal, axisParam = new(0.5f), numberOfInputsNeeded = 10, maxTimeToReact = 9, disableAllInputsOfPlayers = true });
        Assert.True(IsBlocked(hero, InputType.horizontal) && hero.Invisible && !hero.EnableInputs);
        var (late, _) = Friend(-20);
        late.inputHandler.SetDisabledInputValue(InputType.horizontal, DisabledType.high);
        EventManager.SendMessage(CustomMessage.StopInputFromEveryOne);
        Assert.True(!IsBlocked(hero, InputType.horizontal) && !hero.Invisible && hero.EnableInputs && IsBlocked(late, InputType.horizontal));
    }
}
