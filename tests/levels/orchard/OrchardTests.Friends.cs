using Brondelix.Content;
using static Thumbs;

// Tests of friends played by the computer.
public partial class OrchardTests
{
    static void Call(params int[] slots)
    {
        foreach (int slot in slots) PlayerNetSpawner.BringInHeroFor(slot);
        GameLoop.RunFor(0.3, Bot.Frame);
    }

    [Fact]
    public void FriendsLightTheLanternsThatMustBurnTogether()
    {
        var team = Begin(at: 500);
        Call(1, 2);
        Play(team, bot => [bot.Run(509), Bot.Hold(Buttons.None, 200)], seconds: 9);
        Assert.False(OrchardWay.IsOn("DarkLantern", 560, 2));   // friends don't help before the player has begun
        Play(team, bot => [bot.Light(513), Bot.Until(() => IsOpen(610))], seconds: 14);
    }

    [Fact]
    public void AFriendAtAShutGateStandsStill()
    {
        var team = Begin();
        Call(1);
        Play(team, bot => [bot.Run(53), Bot.Hold(Buttons.None, 120)], seconds: 9);
        var friend = PlayerNetSpawner.hardwareController[1].spawnedPlayer;
        var stands = friend.GetPosition();
        for (int i = 0; i < 180; i++)
        {
            GameLoop.RunFrame(Bot.Frame);
            Assert.InRange(Vector3.Distance(friend.GetPosition(), stands), 0, 1);
        }
        Assert.InRange(Vector2.Distance(friend.GetRigidPosition(), team[0].Hero.GetRigidPosition()), 2, 12);
    }

    [Fact]
    public void AFriendWakesNobodyAndTakesNothing()
    {
        Begin(at: 36);
        Call(1);
        int asleep = Sleeping, keys = KeysLeft.Length, lit = SaveManager.GetSavedData().savedGameValues.checkPointID;
        var friend = PlayerNetSpawner.hardwareController[1].spawnedPlayer;
        foreach (var (x, y) in new[] { (69f, -5f), (208, 40), (216, 38), (374, 14) })       // sleepers, a key, a lantern, the middle of a fight
        {
            friend.SetPosition(LevelPart.World(x, y).WithZ(0));
            GameLoop.RunFor(0.3, Bot.Frame);
        }
        Assert.Equal((asleep, lit, keys), (Sleeping, SaveManager.GetSavedData().savedGameValues.checkPointID, KeysLeft.Length));
        Assert.True(IsOpen(404));
    }
}
