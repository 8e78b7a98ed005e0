/*
 * Tells four kinds of server apart, with Game as the default.
 */
namespace TamselFramework;

public enum ServerType { Game, Rank, Pay, BI }
