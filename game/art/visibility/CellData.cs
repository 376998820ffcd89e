namespace Tavik.Visual;

/// The things in a cell of a `CullingGridManager`.
public class CellData
{
    public UpdateOnVisible[] updateOnVisibles = [];
}
