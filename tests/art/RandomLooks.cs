using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Decorations that each come out a little different.
public class RandomLooks : GameTest
{
    static readonly Sprite[] art = [new(), new(), new()];

    static VisualRandomizer Vary(SceneObject o, Dice dice)
    {
        var look = o.Add<VisualRandomizer>();
        (look.sprites, look.isFlipX) = (art, true);
        look.InitRandomizer(dice);
        return look;
    }

    static MeshBuilder Older(MeshBuilder_Type type) => Place("Old").With<MeshBuilder>(b => b.MeshBuildType = type).Get<MeshBuilder>();

    [Fact]
    public void OlderMeshesVaryAsSpritesDo()
    {
        for (int seed = 0; seed < 20; seed++)
        {
            Dice own = new(seed), first = new(seed), second = new(seed);
            var sprite = Vary(Place("Sprite").With<SpriteRenderer>(), own).Get<SpriteRenderer>();
            var shape = Vary(Older(MeshBuilder_Type.sprite).Object, first).Get<MeshBuilder>().spriteParameters;
            var grid = Vary(Older(MeshBuilder_Type.proceduralGrid).Object, second).Get<MeshBuilder>().proceduralGridParameters;
            Assert.Equal((sprite.sprite, sprite.flipX, own.State), (shape.sprite, shape.flipX, first.State));
            Assert.Equal((sprite.sprite, sprite.flipX, own.State), (grid.sprite, grid.flipX, second.State));
        }
    }

    [Theory]
    [InlineData(MeshBuilder_Type.fromMeshParameter, true, 1)]
    [InlineData(MeshBuilder_Type.fromMeshParameter, false, 0)]
    [InlineData(MeshBuilder_Type.proceduralEdge, true, 0)]
    public void OnlyAnOlderMeshThatCanShowAPictureDrawsOne(MeshBuilder_Type type, bool takesPictures, int draws)
    {
        Dice dice = new(3), counted = new(3);
        var o = Older(type).Object;
        if (takesPictures) o.Add<ApplyUV>();
        Vary(o, dice);
        for (int i = 0; i < 1 + draws; i++) counted.Double();        // the first random number decides whether the decoration shows at all
        Assert.Equal(counted.State, dice.State);
        if (takesPictures) Assert.Equal(draws == 1, art.Contains(o.Get<ApplyUV>().sprite));
    }
}
