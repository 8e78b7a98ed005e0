/*
 * Lets a message tell its id, which ProtocolMessage answers from Id.
 */
namespace TamselFramework;

public interface IProtocolMessageBase
{
    string GetId();
}
