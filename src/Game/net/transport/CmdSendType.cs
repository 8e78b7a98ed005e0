/*
 * Selects a command's body encoding, request header and reply decoding.
 */
namespace TamselFramework;

public enum CmdSendType { Protobuf, Json }
