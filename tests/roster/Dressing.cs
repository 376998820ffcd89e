/// Heroes wear the skin that the save names.
public class Dressing : RosterTest
{
    static string Worn => HeroOf(0).customAnimator.MeshRenderer.SharedMaterial.Texture.Name;

    [Fact]
    public void AChosenSkinIsWornAtOnceAndAgainAfterASwapAndCanBeTakenOff()
    {
        string own = Worn;
        var figures = Scenes.FindAll<Wardrobe>().OrderBy(each => each.skin).ToArray();
        Assert.Equal(4, figures.Select(each => each.figure.meshRend.SharedMaterial.Texture.Name).Distinct().Count());
        Put(0, figures[2].Transform.Position.X);
        Wait(0.1f);
        Assert.Contains("toadstool", Worn);
        Tap(0, PadElement.RightShoulder);
        Tap(0, PadElement.LeftShoulder);
        Assert.Contains("toadstool", Worn);
        Put(0, figures[0].Transform.Position.X);
        Wait(0.1f);
        Assert.Equal(own, Worn);
    }

    [Fact]
    public void AMissingSkinIsReportedAndChangesNothing()
    {
        Assert.Null(LoadedSkins.GetSkin(new() { Name = "Plain" }, false));
        Assert.Null(LoadedSkins.GetSkin(new() { Name = "Lost", skinMatBundleName = "rasko_gardener", materialName = "crown" }, false));
        Assert.Equal(["Bundle Couldn't find skin material crown in bundle rasko_gardener"], Errors);
        Errors.Clear();
    }
}
