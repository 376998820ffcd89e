using Brondelix.Content.Figures;

// strip FIGURE OUT.png [MOTION...]   film strips of a figure's motions; strip2 draws them twice as large
if (args is ["strip" or "strip2", var name, var file, .. var motions])
{
    Figure figure = name switch { "yestin" => new Yestin(), "borrak" => new Borrak(), "pellwin" => new Pellwin(), "beetle" => new Beetle(), _ => new Rasko() };
    bool large = args[0] == "strip2";
    FilmStrip.Save(file, figure, [.. figure.Motions.Where(m => motions.Length == 0 || motions.Contains(m.Name))], columns: large ? 4 : 8, width: large ? 392 : 196);
}
