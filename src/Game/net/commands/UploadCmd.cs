/// <summary>A command that mainly changes what the server keeps.</summary>
public abstract class UploadCmd : PlayerCmd
{
    protected void SetUploadCmd(string id, bool normalRespond, bool multi) => SetPlayerCmd(id, normalRespond, multi);
}
