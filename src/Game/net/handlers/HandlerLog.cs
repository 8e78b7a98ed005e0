using TamselFramework;

/// <summary>The one line that a reply costs when it is no success.</summary>
public static class HandlerLog
{
    public static void ShowFetchExecuteLog(ProtocolMessage cmd)
    {
        if (cmd.code != CmdCode.RespondSuccess)
            GameDebug.LogError($"cmd:{cmd.Id},receive error:{cmd.code}");
    }

    public static void ShowUploadExecuteLog(ProtocolMessage cmd) => ShowFetchExecuteLog(cmd);
}
