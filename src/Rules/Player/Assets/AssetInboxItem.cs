/*
 * Describes a mail that carries at most one asset, with its sender, title, lifetime and used
 * state. CreateDefault builds it from the default table id and fills the fields.
 * Contract_PlayerData binds the mail and its asset to the same player data. The time methods
 * compare stored times with a moment from the caller and do not touch stateType.
 */
using System.Globalization;

namespace ROzuredura;

public enum InboxSenderType { Me, Other, Admin, OnTime, ServerAction, DozaItem }

public enum InboxUsedType { My, Admin }

public enum InboxStateType { Normal, Received, Expired, Recovered }

/// <summary>A mail with one asset in it.</summary>
public sealed class AssetInboxItem : AssetUncountable
{
    public const int defaultDaysUntilDeletion = 7;

    public InboxSenderType senderType;
    public long senderUid = -1;
    public string titleStrId = "";
    public string[] titleStrFormatParamStrIdArray = [];
    public string? title;
    public Asset? asset;
    public DateTime createdTime;
    public DateTime expireTime;
    public int additionalDaysUntilDeletion;
    public string serverTag = "";
    public bool isUsed;
    public DateTime usedTime;
    public string usedBy = "";
    public InboxUsedType usedType;
    public InboxStateType stateType;

    public enum Ids { Inbox_Default }

    /// <summary>
    /// Both the format and its parameters are string ids looked up in the table. The separate title
    /// field is not consulted.
    /// </summary>
    public string Title => titleStrId.Length == 0 ? "" : string.Format(
        CultureInfo.CurrentCulture, playerData.table.Get_String(titleStrId), titleStrFormatParamStrIdArray.Select(playerData.table.Get_String).ToArray<object>());

    public static AssetInboxItem CreateDefault(PlayerData p_PlayerData, InboxSenderType p_SenderType, long p_SenderUid, string? p_Title,
        string p_TitleStrId, string[]? p_TitleStrFormatParamArray, Asset? p_Asset, DateTime p_CreateTime, DateTime p_ExpireTime, string p_ServerTag)
    {
        AssetInboxItem mail = Create_Asset<AssetInboxItem>(nameof(Ids.Inbox_Default), p_PlayerData)!;
        mail.senderType = p_SenderType;
        mail.senderUid = p_SenderUid;
        mail.title = p_Title;
        mail.titleStrId = p_TitleStrId;
        // Title enumerates this array, so null is replaced by an empty one.
        mail.titleStrFormatParamStrIdArray = p_TitleStrFormatParamArray ?? [];
        mail.asset = p_Asset;
        mail.createdTime = p_CreateTime;
        mail.expireTime = p_ExpireTime;
        mail.serverTag = p_ServerTag;
        return mail;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        asset?.Contract_PlayerData(p_PlayerData);
    }

    /// <summary>
    /// Turns negative once the expiry time has passed.
    /// </summary>
    public TimeSpan Get_RemainTimeSpan(DateTime p_UtcNow) => expireTime - p_UtcNow;

    public TimeSpan Get_Period() => expireTime - createdTime;

    /// <summary>
    /// The comparison is strict, so a mail is not yet expired at exactly its expiry time.
    /// </summary>
    public bool IsExpired(DateTime p_UtcTime) => expireTime < p_UtcTime;
}
