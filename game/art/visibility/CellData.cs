namespace Tavik.Visual;

/// What lies in a cell of a `CullingGridManager`.
public class CellData
{
    public UpdateOnVisible[] updateOnVisibles = [];
}
