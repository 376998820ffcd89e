using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

public class BuilderTests : ContentTest
{
    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void A_stored_result_that_was_cut_short_is_made_again(int length)
    {
        var key = Pack.HashOf(Folders.Data);
        var file = Path.Combine(Project.Build, "cache", key);
        int made = 0;
        byte[] Result() => Pack.Cached(key, () => [(byte)++made, .. new byte[99]]);

        Assert.Equal(Result(), Result());
        using (var kept = File.OpenWrite(file)) kept.SetLength(length);
        Assert.Equal([2, .. new byte[99]], Result());
        File.Delete(file);
    }

    [Fact]
    public void Damage_found_by_the_game_makes_the_builder_check_again()
    {
        Build(pack => pack.Bundle("gpes/door", Template("Door")));
        string stamp = Path.Combine(Folders.Content, Bundle.BuildStampFile), file = Path.Combine(Bundle.Root, "gpes/door");
        File.WriteAllText(stamp, "up to date");
        var bytes = File.ReadAllBytes(file);
        bytes[^1] ^= 1;
        File.WriteAllBytes(file, bytes);

        Assert.Throws<BundleException>(() => Bundle.Load("gpes/door"));
        Assert.False(File.Exists(stamp));
    }

    [Fact]
    public async Task A_second_builder_waits_for_the_first()
    {
        var folder = Folders.Data;
        var first = Builder.AwaitTurn(folder);
        var second = Task.Run(() => Builder.AwaitTurn(folder).Dispose());
        Assert.NotSame(second, await Task.WhenAny(second, Task.Delay(200)));
        first.Dispose();
        await second;
    }

    [Fact]
    public void Building_one_scene_leaves_the_others_alone()
    {
        Folders.Content = Folders.Data;
        var pack = new Pack(Bundle.Root) { OnlyScene = "cave" };
        pack.Scene("Cave", () => Place("Lamp"));
        pack.Scene("Hill", () => Assert.Fail("made"));
        pack.Write();
        Assert.Equal((true, false), (Scenes.Exists("Cave"), Scenes.Exists("Hill")));
        Assert.Throws<ContentException>(() => new Pack(Bundle.Root) { OnlyScene = "Nowhere" }.Write());
    }
}
