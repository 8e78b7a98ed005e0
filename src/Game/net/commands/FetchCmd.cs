/// <summary>A command that mainly reads what the server keeps.</summary>
public abstract class FetchCmd : PlayerCmd
{
    protected void SetFetchCmd(string id, bool multi) => SetPlayerCmd(id, normalRespond: false, multi);
}
