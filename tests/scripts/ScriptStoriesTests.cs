/// The four sample stories. The hero does what the sign beside each story says.
public class ScriptStoriesTests() : YardWalk("ScriptGallery")
{
    ScriptMachine Story(string name)
    {
        GoTo(name);
        return Next<ScriptMachine>();
    }

    [Fact]
    public void BeatingThreeWavesWinsAKey()
    {
        var siege = Story("A siege");
        Put(34);
        foreach (var (wave, foes) in new[] { ("They fight fries", 2), ("They fight a beetle", 1), ("They fight them all", 3) })
        {
            AssertSoon(() => siege.StateName == wave, 8);
            GameLoop.RunFor(0.5);
            var all = (List<SceneObject>)siege.Get("foes");
            Assert.Equal(foes, all.Count);
            foreach (var foe in all.ToArray()) foe.Get<CustomBehavior>().Death(null);
        }
        AssertSoon(() => siege.StateName == "It is won");
        GameLoop.RunFor(0.1);
        Assert.Equal(1, SaveManager.GetSavedData().savedGameValues.keyCount);
        AssertSoon(() => Hero.IsAnimatorStateWithNameActive("EndOfFight"));
        AssertSoon(() => Hero.EnableInputs && Hero.stateMachine.IsStateActive(StateNames.NormalMovement), 3);
    }

    [Fact]
    public void TheBoulderRollsAwayOnlyWhenPushedHardEnough()
    {
        var story = Story("A boulder");
        Put(30);
        AssertSoon(() => story.StateName == "All push");
        for (int push = 0; push < 4; push++) Tap(KeyCode.J, then: 0.05);
        GameLoop.RunFor(5);
        Assert.Equal("All push", story.StateName);
        for (int push = 0; push < 5; push++) Tap(KeyCode.J, then: 0.05);
        AssertSoon(() => At.Y > 2);
        AssertSoon(() => Next<RigidBody>("Boulder").Position.X > station.X + 75, 4);
        Assert.False(Hero.inputHandler.GetDisabledInputValue(InputType.attack, DisabledType.none));
    }

    [Fact]
    public void TheFerryTakesItsRiderThereAndBack()
    {
        var story = Story("A ferry");
        foreach (var (key, side, bank) in new[] { (KeyCode.D, "right", 76f), (KeyCode.A, "left", 30f) })
        {
            Input.Keyboard.Press(key);
            AssertSoon(() => story.StateName == $"It sails to the {side}", 4);
            Input.Keyboard.Release(key);
            AssertSoon(() => story.StateName == $"They land on the {side}", 4);
            Assert.InRange(MathF.Abs(At.X - bank), 0, 13);
            Input.Keyboard.Press(key);
            AssertSoon(() => story.StateName == $"It waits on the {side}");
            GameLoop.RunFor(0.3);
            Input.Keyboard.Release(key);
            Assert.Equal(0, At.Y, 0.5f);
        }
    }

    [Fact]
    public void TheDoorCountsThreeFriends()
    {
        Pad[] pads = [new("first"), new("second"), new("third")];
        foreach (var pad in pads) Input.Plug(pad);
        for (int press = 0; press < 4; press++)
            foreach (var pad in pads)
            {
                pad.Press(PadElement.South);
                GameLoop.RunFor(0.05);
                pad.Release(PadElement.South);
                GameLoop.RunFor(0.05);
            }
        AssertSoon(() => PlayerNetSpawner.SpawnedPlayers.Count >= 3, 4);
        GameLoop.RunFor(2);
        var heroes = PlayerNetSpawner.SpawnedPlayers;
        var story = Story("A door");
        void Move(int hero, float x, string then)
        {
            heroes[hero].SetPosition((station + new Vector2(x, 0)).WithZ(0));
            AssertSoon(() => story.StateName == then, 0.5f, then);
        }
        Move(0, 18, "One is there");
        Move(1, 20, "Two are there");
        Move(0, 0, "One is there");
        Move(0, 18, "Two are there");
        Move(2, 22, "All three are there");
        Assert.True(Next<ClipActivable>("Door").IsActivated);
    }
}
