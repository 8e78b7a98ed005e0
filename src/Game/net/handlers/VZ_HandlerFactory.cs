/*
 * A concrete factory that adds nothing to HandlerFactoryBase.
 */
using TamselFramework;

public sealed class VZ_HandlerFactory(ProtocolFactoryBase protocolFactory) : HandlerFactoryBase(protocolFactory);
