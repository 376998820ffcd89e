using Brondelix.Content;
using Brondelix.Content.Puppets;

public class AtlasTests
{
    [Fact]
    public void Drawings_fill_a_page_without_lying_on_one_another()
    {
        const int size = 256;
        var (room, dice, taken) = (new FreePageSpace(size), new Random(1), new bool[size, size]);
        int area = 0;
        foreach (var (width, height) in Enumerable.Range(0, 200).Select(_ => (dice.Next(4, 70), dice.Next(4, 70))).OrderByDescending(each => each.Item2))
        {
            if (room.Allocate(width, height) is not { } at) continue;
            for (int i = 0; i < width * height; i++, area++)
            {
                ref bool pixel = ref taken[at.X + i % width, at.Y + i / width];
                Assert.False(pixel);
                pixel = true;
            }
        }
        Assert.InRange(area, 0.9 * size * size, size * size);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("data-cut=\"yes\"", false)]
    [InlineData("data-repeat=\"x\"", false)]
    [InlineData("data-repeat=\"xy\"", false)]
    public void A_drawing_that_its_frame_saws_off_is_refused(string says, bool isRefused)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        File.WriteAllText(Path.Combine(folder, "bell.svg"), $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 40 40\" {says}><path d=\"M10 10H43V30H10Z\" fill=\"#ff0000\"/></svg>");
        if (isRefused) Assert.Contains("bell.svg", Assert.Throws<ContentException>(() => new Atlas("test", folder)).Message);
        else Assert.NotNull(new Atlas("test", folder).Find("bell"));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_drawing_with_a_broken_path_is_refused()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        File.WriteAllText(Path.Combine(folder, "bell.svg"), "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 40 40\"><path d=\"M10 10C10 20 20 30 30 30 20 20 10 10Z\" fill=\"#ff0000\"/></svg>");
        Assert.Contains("bell.svg", Assert.ThrowsAny<Exception>(() => new Atlas("test", folder)).ToString());
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Each_skin_has_its_drawings_where_the_character_has_his_own()
    {
        foreach (var (name, skins) in Cast.Heroes.Select(hero => (hero, Skins.Of(hero))).Concat(Brondelix.Content.Forms.All.Select(form => (form.Name, Skins.Of(form)))))
            foreach (var skin in skins)
                if (Skins.TextureOf(name, skin.Name) is { } worn) Assert.Equal((name, skin.Name, Cast.Make(name).DrawingsTexture.Size), (name, skin.Name, worn.Size));
    }

    [Fact]
    public void Only_a_drawing_that_tiles_both_ways_fills_an_outline()
    {
        var area = new Area([new(0, 0), new(4, 0), new(4, 4)]);
        Assert.Throws<ContentException>(() => Strip.Fill(Drawings.Art("panes/roof-panes"), area));
        Assert.Equal(3, Strip.Fill(Drawings.Art("panes/attic"), area).Vertices.Length);
    }
}
