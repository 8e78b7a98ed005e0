namespace TamselFramework;

/// <summary>The server sends success or error. The transport makes the time-out, and the error of a reply that fails on its way in.</summary>
public enum CmdCode { None, TimeOut, RequestError, RespondSuccess, RespondError }
