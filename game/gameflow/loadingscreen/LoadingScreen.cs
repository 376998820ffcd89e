/// Covers every change of level, with a look of the level's own.
public partial class LoadingScreen : Behaviour
{
    public void Show() => throw new NotImplementedException();
    public void Hide() => throw new NotImplementedException();
    public void ConfigureLoadingScreen(string _SceneName) => throw new NotImplementedException();
    public void SetNewLoadingScreenParam(LoadingScreenParamExterior newParam) => throw new NotImplementedException();
    public void SetNewLoadingScreenParam(ChangeLoadingScreenParam newParam) => throw new NotImplementedException();
    public void OverrideNextLoading() => throw new NotImplementedException();
}
