/// The wind in a real level, with the real bank.
public class GlideSounds : GameTest
{
    static bool Glides => Sounds.Heard().Contains("RaskoGlide 1");

    [Theory]
    [InlineData("lets go")]
    [InlineData("lands")]
    [InlineData("is taken away")]
    public void TheWindIsHeardUntilHe(string ends)
    {
        Assert.NotNull(Resources.Load<SoundLibrary>("Sounds"));
        Scenes.Load("Meadow");
        GameLoop.RunFor(3);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFor(0.45);
        Input.Keyboard.Release(KeyCode.Space);
        GameLoop.RunFor(0.05);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFor(0.2);
        Assert.False(Glides);
        GameLoop.RunFor(0.7);
        Assert.True(Glides);

        if (ends == "lets go") Input.Keyboard.Release(KeyCode.Space);
        else if (ends == "lands") GameLoop.RunFor(4);
        else Scenes.FindFirst<PlayerControllerCustom>().Object.Active = false;
        GameLoop.RunFor(0.35);
        Assert.False(Glides);
    }
}
